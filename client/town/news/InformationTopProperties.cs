namespace Korvane.Town.Information;

public sealed class InformationTopProperties : Properties
{
    /// <summary>The player asked for the board, so it asks the server for the latest.</summary>
    public bool IsManuallyOpen { get => Get<bool>("KeyIsManuallyOpen"); set => Set("KeyIsManuallyOpen", value); }
}
