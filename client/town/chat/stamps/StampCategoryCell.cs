/*
 * Draws one category as either the history mark or the category's stamp, and lights its button
 * when selected.
 */
namespace Pellox.Common.Chat;

public sealed class StampCategoryCell : InfiniteGridCell
{
    public CommonPushButton selectedButton = null!;
    public ChatStamp stamp = null!;
    public Node history = null!;

    public void OnUpdate(StampCategoryModel model, bool isSelected)
    {
        history.SetActive(model.IsHistoryCategory);
        stamp.Node.SetActive(!model.IsHistoryCategory);
        // The history category carries 0 as its resource id, so no picture is loaded for it.
        if (!model.IsHistoryCategory)
            stamp.Setup(model.StampResourceId);
        selectedButton.IsOn = isSelected;
    }
}
