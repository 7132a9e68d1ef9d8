/*
 * Hands the two sides of one conversion, Before and After, to a list cell each.
 */
namespace Pellox.Common;

public sealed class CommonItemConvertCell : InfiniteGridCell
{
    public CommonItemListCell beforeCell = null!;
    public CommonItemListCell afterCell = null!;

    public void Setup(CommonItemConvertContent content)
    {
        beforeCell.Setup(content.Before);
        afterCell.Setup(content.After);
    }
}
