namespace Pellox.Development;

/// <summary>A row of a test screen's list: a name to click on.</summary>
public sealed class ChoiceCell : InfiniteGridCell
{
    public CommonPushButton button = null!;
    public Text nameText = null!;

    Action? onClick;

    public void Setup(string name, bool isChosen, Action choose)
    {
        nameText.Value = name;
        button.SetStateOn(isChosen, isIgnoreEvent: true);
        onClick = choose;
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() => onClick?.Invoke());
}
