namespace Pellox.Common;

/// <summary>Names what a list is sorted by, beside the button that turns the order round.</summary>
public sealed class CommonSortButton : Component
{
    public CommonPushButton sortButton = null!;
    public CommonPushButton orderButton = null!;

    public CommonPushButton SortButton => sortButton;
    public CommonPushButton OrderButton => orderButton;
    public string Text { get => sortButton.LabelText; set => sortButton.LabelText = value; }
    public bool IsAscendingOrder { get => orderButton.IsOn; set => orderButton.IsOn = value; }
}
