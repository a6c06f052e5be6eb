// The products that a writer can attach to a post, with what she earns when they are bought.
import {answer} from '../../envelope';
import {type PageQuery, pageOf} from '../../paging';
import {type Domain, originOf} from '../../service';
import {bestSellers, searchProducts} from '../shop/finding';
import {priceOf} from '../shop/offers';
import {imageOf} from '../shop/records';

export const addAttachments: Domain = ({api}) => {
  api.get<{Querystring: PageQuery & {search?: string}}>(
    '/api/v1/post/productWithCommissionRate',
    async request => {
      const text = request.query.search?.trim();
      return answer(
        pageOf(text ? searchProducts(text) : bestSellers, request.query).map(product => ({
          id: product.id,
          name: product.name,
          image: imageOf(product, originOf(request)),
          price: priceOf(product),
          commissionRate: 3 + (product.id % 8),
        })),
      );
    },
  );
};
