/*
 * Draws one stamp of the grid and keeps its button on while it is chosen.
 */
namespace Pellox.Common.Chat;

public sealed class StampListCell : InfiniteGridCell
{
    public CommonPushButton stampButton = null!;
    public ChatStamp stamp = null!;

    public void OnUpdate(StampModel model, bool isSelected)
    {
        stamp.Setup(model);
        stampButton.IsOn = isSelected;
    }
}
