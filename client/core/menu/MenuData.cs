namespace Thandry.SharedWarehouse;

/// <param name="Text">Asked anew whenever the labels are refreshed.</param>
public sealed record MenuItemData(Func<string>? Text, Action? Action)
{
    public string Label => Text?.Invoke() ?? "";
}

/// <summary>One page of a <see cref="TreeMenu"/>.</summary>
public sealed class MenuData(TreeMenu treeMenu)
{
    readonly List<MenuItemData> items = [];

    public Func<string>? Text { get; set; }

    /// <summary>Runs when the page is opened from its parent.</summary>
    public Action? OnSelect { get; set; }

    public MenuData? Parent { get; internal set; }
    public IReadOnlyList<MenuItemData> Items => items;

    public MenuItemData Add(Func<string>? text, Action? action)
    {
        items.Add(new MenuItemData(text, action));
        return items[^1];
    }

    public MenuItemData Add(MenuData subMenu) => Add(subMenu.Text, () =>
    {
        if (!treeMenu.IsAlive())
            return;
        subMenu.OnSelect?.Invoke();
        treeMenu.SetMenu(subMenu);
    });

    public void Remove(MenuItemData item) => items.Remove(item);

    public void Clear() => items.Clear();
}
