namespace Pellox.Town.Home;

/// <summary>Each value is the place of its tab.</summary>
public enum MenuOptionTabType { Sound = 0, Region = 1, Download = 2, Notifications = 3, Others = 4 }

public sealed class MenuOptionProperties : Properties
{
    public MenuOptionTabType FirstSelectTab { get => Get<MenuOptionTabType>("KeyFirstSelectTab"); set => Set("KeyFirstSelectTab", value); }
    public MenuOptionTabType[] HideTabs { get => Get<MenuOptionTabType[]>("KeyHideTabs", []); set => Set("KeyHideTabs", value); }
    public Action? OnOpened { get => Get<Action>("KeyOnOpened"); set => Set("KeyOnOpened", value); }
}
