namespace Pellox.Town.Home;

/// <summary>The pages of a home event, for the tips dialog.</summary>
public sealed class HomeAdvTipsProperties : Properties
{
    public ITipsPage[]? Pages { get => Get<ITipsPage[]>("KeyPages"); set => Set("KeyPages", value); }
    public Action? OnLastPageAction { get => Get<Action>("KeyOnLastPageAction"); set => Set("KeyOnLastPageAction", value); }

    /// <summary>They were opened from somewhere else than the home screen.</summary>
    public bool IsCommon { get => Get<bool>("KeyIsCommon"); set => Set("KeyIsCommon", value); }
}
