/*
 * Typed bags for what the two age dialogs are given and what they answer; their properties hold no
 * fields of their own but read and write entries under string keys.
 */
namespace Korvane.Common;

public sealed class CheckAgeProperties : Properties
{
    /// <summary>The caller's tag, which comes back in the answer.</summary>
    public string? ViewName { get => Get<string>("KeyViewName"); set => Set("KeyViewName", value); }

    public bool IsFrontTop { get => Get<bool>("KeyIsFrontTop"); set => Set("KeyIsFrontTop", value); }
}

/// <summary>
/// CommonCheckAgeDialogLayer copies ViewName in at once and sets IsResisted when the server has
/// answered, so a cancelled dialog leaves that unset.
/// </summary>
public sealed class PopCheckAgeProperties : Properties
{
    public string? ViewName { get => Get<string>("KeyViewName"); set => Set("KeyViewName", value); }

    /// <summary>The server has the date of birth now.</summary>
    public bool IsResisted { get => Get<bool>("KeyRegisted"); set => Set("KeyRegisted", value); }
}

public sealed class CheckAgeParentProperties : Properties
{
    public string? ViewName { get => Get<string>("KeyViewName"); set => Set("KeyViewName", value); }
    public bool IsFrontTop { get => Get<bool>("KeyIsFrontTop"); set => Set("KeyIsFrontTop", value); }
}

public sealed class PopCheckAgeParentProperties : Properties
{
    /// <summary>
    /// Set when Normal1 is pressed; closing the dialog in another way leaves it unset.
    /// </summary>
    public bool IsApproval { get => Get<bool>("KeyIsApproval"); set => Set("KeyIsApproval", value); }
}
