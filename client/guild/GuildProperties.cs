/*
 * Holds the values that guild screens are given or hand on. Some properties keep their value in
 * the base class under a string key, through Get and Set, while others are plain or can be set
 * only at creation. A getter and its setter must use the same key, or a value written by one isn't
 * found by the other.
 */
namespace Korvane.Town.Guild;

/// <summary>The player has turned out to be in no guild any more.</summary>
public sealed class PopGuildPurgedProperties : Properties;

public sealed class PopGuildLeaveProperties : Properties
{
    /// <summary>
    /// The key differs from the property's name, so whoever reads it by key needs exactly this
    /// string.
    /// </summary>
    public bool IsLeaved { get => Get<bool>("KeyIsLeaved"); set => Set("KeyIsLeaved", value); }
}

public sealed class GuildLoginBonusProperties : Properties
{
    public bool IsGuildRankUp { get; set; }
}

public sealed class GuildIconSelectDialogProperties : Properties
{
    /// <summary>
    /// Icon and background are two separate ids that make up one choice.
    /// </summary>
    public int SelectIconId { get => Get<int>("SelectIconId"); set => Set("SelectIconId", value); }
    public int SelectIconBackgroundId { get => Get<int>("SelectIconBackgroundId"); set => Set("SelectIconBackgroundId", value); }

    /// <summary>Offers what the guild owns, and not only what every guild begins with.</summary>
    public bool IsIncludePossession { get => Get<bool>("IsIncludePossession"); set => Set("IsIncludePossession", value); }

    public bool IsRequestIconChange { get => Get<bool>("IsRequestIconChange"); set => Set("IsRequestIconChange", value); }
}

/// <summary>
/// The same pair of ids as in the dialog's own properties, but fixed once the object is created.
/// </summary>
public sealed class PopGuildIconSelectDialogProperties : Properties
{
    public int SelectIconId { get; init; }
    public int SelectIconBackgroundId { get; init; }
}

public sealed class GuildPolicyProperties : Properties
{
    /// <summary>
    /// GuildUtility shows an id of 0, here and for the raid policy, as not set, and looks up any
    /// other in the master data.
    /// </summary>
    public int InteractPolicyId { get => Get<int>("InteractPolicyId"); set => Set("InteractPolicyId", value); }
    public int GuildRaidPolicyId { get => Get<int>("GuildRaidPolicyId"); set => Set("GuildRaidPolicyId", value); }
    public bool IsRequestChange { get => Get<bool>("IsRequestChange"); set => Set("IsRequestChange", value); }
}

public sealed class PopGuildPolicyProperties : Properties
{
    /// <summary>
    /// Again 0 is a valid value, meaning that no policy is set.
    /// </summary>
    public int InteractPolicyId { get; init; }
    public int GuildRaidPolicyId { get; init; }
}

public sealed class PopGuildTermsDialogProperties : Properties
{
    public bool IsChange { get => Get<bool>("IsChangeKey"); set => Set("IsChangeKey", value); }
}

/// <summary>
/// Numbered from 0 in this order, so ChangeInviteMessage is also the default value of the type.
/// </summary>
public enum GuildTextFieldType { ChangeInviteMessage, ChangeGuildMessage, SendTweet, ChangeGuildName }

public sealed class TownGuildTextFieldDialogProperties : Properties
{
    public GuildTextFieldType TextFieldType { get => Get<GuildTextFieldType>("KeyTextFieldType"); set => Set("KeyTextFieldType", value); }
    public bool IsChangeText { get => Get<bool>("KeyIsChangeText"); set => Set("KeyIsChangeText", value); }
}
