namespace Korvane.Engine;

/// <summary>Reports clicks on its object and those below it, without any of a button's looks or sounds.</summary>
public sealed class ClickArea : Component, IClickHandler
{
    public LayoutEvent OnClick { get; } = new();

    void IClickHandler.OnClick(Pointer pointer) => OnClick.Invoke();
}
