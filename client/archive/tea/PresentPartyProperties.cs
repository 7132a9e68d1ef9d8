/*
 * Carries ids and points to the tea party's dialogs, and the chosen guest back. The selection
 * dialog's input derives from its exit properties, so one key serves for the guest chosen before
 * and for the answer.
 */
namespace Korvane.Town.PresentParty;

public class PresentPartyMemberSelectDialogExitProperties : Properties
{
    const string Key = "KeySelectPresentPartyMemberId";

    /// <summary>0 for nobody.</summary>
    public int SelectPresentPartyMemberId { get => Get<int>(Key); set => Set(Key, value); }
}

public sealed class PresentPartyMemberSelectDialogProperties : PresentPartyMemberSelectDialogExitProperties
{
    /// <summary>Gets the chosen member's id once the dialog has closed.</summary>
    public Action<int>? CloseAction { get; set; }
}

/// <summary>
/// TotalPoint is what the guest has so far; the reward list compares it with the points each rank
/// needs.
/// </summary>
public sealed class PresentPartyPointRewardProperties : Properties
{
    public int PresentPartyId { get => Get<int>("KeyPresentPartyId"); set => Set("KeyPresentPartyId", value); }
    public int PresentPartyMemberId { get => Get<int>("KeyPresentPartyMemberId"); set => Set("KeyPresentPartyMemberId", value); }
    public int TotalPoint { get => Get<int>("KeyTotalPoint"); set => Set("KeyTotalPoint", value); }
}
