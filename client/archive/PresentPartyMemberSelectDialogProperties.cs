namespace Korvane;

public sealed class PresentPartyMemberSelectDialogProperties : Properties
{
    /// <summary>Gets the chosen member's id, or 0, once the dialog has closed.</summary>
    public Action<int>? CloseAction { get; set; }
}
