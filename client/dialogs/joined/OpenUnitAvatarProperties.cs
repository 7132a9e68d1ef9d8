namespace Korvane.Common;

public sealed class OpenUnitAvatarProperties : Properties
{
    /// <summary>In the order in which they are shown.</summary>
    public SubUnitAvatarData[]? SubUnitAvatars
    {
        get => Get<SubUnitAvatarData[]>("SubUnitAvatarsKey");
        set => Set("SubUnitAvatarsKey", value);
    }

    /// <summary>They have come whole, not from fragments.</summary>
    public bool IsUnitOnly { get => Get<bool>("IsUnitOnlyKey"); set => Set("IsUnitOnlyKey", value); }

    /// <summary>Those whom a draw has just shown at the door. They only step into the light.</summary>
    public int[] SeenIds { get => Get<int[]>("SeenIdsKey", []); set => Set("SeenIdsKey", value); }

    /// <summary>The server has yet to unlock them.</summary>
    public bool IsRequestUnitOpen { get => Get("IsRequestUnitOpenKey", true); set => Set("IsRequestUnitOpenKey", value); }
}
