/*
 * Shows one performer in the selection and decides whether they can be chosen. The parameter joins
 * the unit with a local waiting flag, which TownGvgMemberSelectLayer sets and clears. The cell
 * reads the derived values in Setup, so a changed flag shows only after the next Setup.
 */
namespace Pellox.Town.Live.Gvg;

public sealed class MemberSelectAvatarCellParameter(GvgPlayerUnit unit)
{
    public GvgPlayerUnit Unit => unit;

    /// <summary>It has been sent, and the server has not answered yet.</summary>
    public bool IsWaitingStandby { get; set; }

    public bool IsStandingBy => unit.IsStandingBy || IsWaitingStandby;
    /// <summary>
    /// A performer who has been sent counts as used before the server answers: 2 left become 1. The
    /// floor keeps a count of 0 from becoming -1.
    /// </summary>
    public int UseableCount => Math.Max(0, unit.UseableCount - (IsWaitingStandby ? 1 : 0));
    public bool CanAct => !IsStandingBy && UseableCount > 0;
}

/// <summary>Its states are on (chosen), "standing" (in a line) and "spent".</summary>
public sealed class MemberSelectAvatarCell : InfiniteGridCell
{
    public TeamAvatarThumbnail thumbnail = null!;
    public CommonPushButton button = null!;
    public Text totalPowerText = null!;
    public Text nameText = null!;
    public Text selectedText = null!;
    public Text actionCountText = null!;

    public MemberSelectAvatarCellParameter Parameter { get; private set; } = null!;

    /// <param name="selectNumber">Its place among the chosen, from 1; 0 for none.</param>
    public void Setup(MemberSelectAvatarCellParameter parameter, int selectNumber)
    {
        Parameter = parameter;
        thumbnail.Setup(parameter.Unit);
        // Must follow thumbnail.Setup, which sets the same grey state by whether the performer is
        // alive.
        thumbnail.avatarThumbnail.Node.SetState(States.Grey, !parameter.CanAct);
        nameText.SetPerformerName(parameter.Unit.Avatar?.Name);
        totalPowerText.Set(parameter.Unit.TotalBattlePoint);
        selectedText.Set(selectNumber);
        actionCountText.Set(parameter.UseableCount);
        button.IsInteractable = parameter.CanAct;
        Node.SetState(States.On, selectNumber > 0);
        Node.SetState("standing", parameter.IsStandingBy);
        Node.SetState("spent", parameter is { IsStandingBy: false, UseableCount: 0 });
    }
}
