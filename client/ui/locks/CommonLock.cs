namespace Pellox.Common;

/// <summary>Says what opens something. Its owner decides whether it shows.</summary>
public sealed class CommonLock : Component
{
    public Text unlockTargetText = null!;
    public LockType lockType;

    /// <summary>Its own wordings, for where the usual one of a lock type does not fit.</summary>
    public List<LockLocalization> lockLocalizations = [];

    public enum LockType
    {
        PlayerRank, VipRank, VipRankShort, UnlockPlayerRank, MemoriaAwakeningCount, Other, Backstage, AvailablePlayerRank, UnitRarity,
        UnitTrialCount,
    }

    /// <summary>The condition as it is shown, for the toast that repeats it.</summary>
    public string Condition => unlockTargetText.Value;

    public void Setup(LockType lockType, params ReadOnlySpan<object?> args)
    {
        this.lockType = lockType;
        Setup(args);
    }

    public void Setup(params ReadOnlySpan<object?> args) => unlockTargetText.Value =
        LocalizationText.Format(lockLocalizations.Find(own => own.lockType == lockType)?.localizationKey ?? $"CommonLock-{lockType}", args);

    public sealed class LockLocalization
    {
        public LockType lockType;
        public string localizationKey = "";
    }
}
