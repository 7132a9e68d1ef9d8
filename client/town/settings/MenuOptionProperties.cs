namespace Pellox.Town.Home;

/// <summary>Each value is the place of its tab.</summary>
public enum MenuOptionTabType { Sound = 0, Region = 1, Download = 2, Notifications = 3, Others = 4 }

public sealed class MenuOptionProperties : Properties
{
    public MenuOptionTabType FirstSelectTab { get; set; }
    public MenuOptionTabType[] HideTabs { get; set; } = [];
    public Action? OnOpened { get; set; }
}
