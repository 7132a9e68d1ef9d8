namespace Pellox.Common;

/// <summary>The red pill that says something waits. Its owner shows or hides its object, or gives it a count.</summary>
public sealed class CommonBadge : Component
{
    const int LargestCount = 99;

    [Below] public Text? label;

    public void SetActive(bool isShown) => Node.SetActive(isShown);

    /// <summary>Hidden for none.</summary>
    public void SetCount(int count)
    {
        label?.Value = count > LargestCount ? $"{LargestCount}+" : $"{count}";
        Node.SetActive(count > 0);
    }

    protected override void OnCreated()
    {
        if (label is { Value: "" })
            label.Value = "!";
    }
}
