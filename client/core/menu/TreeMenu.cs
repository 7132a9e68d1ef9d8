namespace Thandry.SharedWarehouse;

/// <summary>A menu of texts with sub-menus, for tool screens. It draws nothing: its layout binds the events to buttons.</summary>
public sealed class TreeMenu : Component
{
    public Phrase textBack;
    public Phrase textClose;
    public LayoutEvent<string, Action?> onAddItem = new();
    public LayoutEvent<int, string> onUpdateText = new();
    public LayoutEvent onSetMenu = new();
    public LayoutEvent onClear = new();
    public LayoutEvent onClose = new();

    readonly List<MenuItemData> items = [];
    MenuData? shown;

    /// <summary>Lists the title, the menu's own entries, the way back if there is one, and the way out.</summary>
    public void SetMenu(MenuData menu) => Show(menu, menu == shown ? menu.Parent : shown);

    public void AddItem(MenuItemData item)
    {
        onAddItem.Invoke(item.Label, item.Action);
        items.Add(item);
    }

    public void ClearButtons()
    {
        onClear.Invoke();
        items.Clear();
    }

    public void UpdateText()
    {
        for (var i = 0; i < items.Count; i++)
            onUpdateText.Invoke(i, items[i].Label);
    }

    public void Close()
    {
        Node.SetActive(false);
        onClose.Invoke();
    }

    void Show(MenuData menu, MenuData? parent)
    {
        (shown, menu.Parent) = (menu, parent);
        ClearButtons();
        AddItem(new MenuItemData(menu.Text, GoUp));
        foreach (var item in menu.Items)
            AddItem(item);
        if (parent is not null)
            AddItem(new MenuItemData(textBack.ToString, GoUp));
        AddItem(new MenuItemData(textClose.ToString, Close));
        onSetMenu.Invoke();
    }

    void GoUp()
    {
        if (shown?.Parent is { } parent)
            Show(parent, parent.Parent);
    }
}
