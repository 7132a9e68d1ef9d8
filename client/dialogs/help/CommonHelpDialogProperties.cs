namespace Korvane;

public sealed class CommonHelpDialogProperties : Properties
{
    public string? TopViewName { get => Get<string>("KeyTopViewName"); set => Set("KeyTopViewName", value); }
}
