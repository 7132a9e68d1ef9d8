namespace Pellox.Common;

/// <param name="TeamPosition">Counts from 0.</param>
public sealed record TeamInfo(
    TeamType TeamType, int TeamPosition, bool IsLinkUnit = false, bool IsSetupUnit = false, bool IsEarnUnit = false);

public sealed record BreedInfo(int BreedLv, TimeSpan BreedCoolDownTimeSpan);

/// <summary>The wait that follows a unit's arrival.</summary>
public sealed record InsertedInfo(TimeSpan CoolTimeSpan);

/// <summary>Screens keep it, change it in place and then refresh their list.</summary>
public sealed class SelectInfo(bool isEnable = false, int number = 0, bool isInteractable = true, bool isGrayout = false)
{
    /// <summary>The unit is chosen.</summary>
    public bool IsEnable { get; set; } = isEnable;

    /// <summary>Its place among the chosen; without one it gets a tick.</summary>
    public int Number { get; set; } = number;

    public bool IsInteractable { get; set; } = isInteractable;
    public bool IsGrayout { get; set; } = isGrayout;
    public bool IsDisplayNumber => Number > 0;

    public void SetEnable(bool isEnable) => IsEnable = isEnable;

    public void SetInteractable(bool isInteractable) => IsInteractable = isInteractable;

    public void SetGrayout(bool isGrayout) => IsGrayout = isGrayout;
}
