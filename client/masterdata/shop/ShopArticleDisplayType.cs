/*
 * Names the column layouts for shop articles; no member has the value 0, the enum's default.
 */
namespace MasterData;

public enum ShopArticleDisplayType
{
    two_column = 10,
    three_column = 20,
}
