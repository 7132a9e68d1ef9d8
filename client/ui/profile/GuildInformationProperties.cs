/*
 * Carries the guild reply and the auto-close flag from GuildThumbnail to the dialog it pushes,
 * each under its own string key.
 */
namespace Pellox.Common;

public sealed class GuildInformationProperties : Properties
{
    public GuildDetailResponse? GuildDetail { get => Get<GuildDetailResponse>("GuildDetailKey"); set => Set("GuildDetailKey", value); }
    public bool IsAutoCloseWhenJoined { get => Get<bool>("IsAutoCloseWhenJoinedKey"); set => Set("IsAutoCloseWhenJoinedKey", value); }
}
