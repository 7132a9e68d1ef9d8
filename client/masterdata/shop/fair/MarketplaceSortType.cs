/*
 * Lists the marketplace sort orders, numbered on from 1, so inserting a member renumbers those
 * after it.
 */
namespace MasterData;

public enum MarketplaceSortType { price_asc = 1, price_desc, listed_at_desc, listed_at_asc, name_asc, name_desc }
