/*
 * Gives chat records typed properties for display. A message works out its kind of sender from its
 * fixed flag and its ChatSender, and the invitation and ownership checks build on that. World
 * name, date change and fixed flag don't come with the record; they are set afterwards.
 */
using Pellox.Common.Chat;

namespace Korvane.Network.Apis;

public partial class ChatMessage : IOtherPlayerProfile
{
    /// <summary>
    /// Only ever goes from false to true, through SetFixedMessage.
    /// </summary>
    bool isFixed;

    public string Message => message;
    public int StampId => stamp_id;
    public bool HasStamp => stamp_id > 0;
    public long SerialNumber => serial_number;
    public DateTimeOffset PostDateTime => ServerDateTime.ParseOrDefault(sent_at);
    public ChatRaidInfo ChatRaidInfo => raid_info;
    public bool HasRaidInviteInfo => raid_info.raid_room_id > 0;
    public long MinTotalBattlePoint => raid_info.required_minimum_deck_total_battle_point;
    /// <summary>
    /// A fixed guild message has the sender type Fixed, so just a raid room can activate its
    /// button.
    /// </summary>
    public bool IsInviteButtonActive => HasRaidInviteInfo || SenderType == SenderType.Guild;
    public int WorldId => sender.sender_world_id;
    public string PlayerId => sender.sender_id;
    public string PlayerName => sender.sender_name;
    public int ThumbnailId => sender.profile_icon_id;
    public int ThumbnailFrameId => sender.profile_icon_frame_id;
    public int EmblemId => sender.emblem_id;
    public bool IsMySelf => SenderType == SenderType.Myself;

    /// <summary>
    /// The fixed flag wins over the sender, so a player's own message stops being IsMySelf once
    /// fixed. Myself needs both player id and world to match; unknown sender numbers end up as
    /// Others.
    /// </summary>
    public SenderType SenderType => isFixed ? SenderType.Fixed : sender.SenderType switch
    {
        ChatSenderType.system => SenderType.Information,
        ChatSenderType.guild => SenderType.Guild,
        ChatSenderType.player when Myself.Is(PlayerId, WorldId) => SenderType.Myself,
        _ => SenderType.Others,
    };

    /// <summary>It is the first message of its day.</summary>
    public bool IsChangeDate { get; set; }

    /// <summary>
    /// Stays empty until SetWorldName looks it up.
    /// </summary>
    public string WorldName { get; set; } = "";

    public void SetFixedMessage() => isFixed = true;

    /// <summary>
    /// The limit itself still counts as valid: with 30 minutes, an invitation expires just after
    /// the 30th.
    /// </summary>
    public bool IsExpiredInvite(int expiredMinutes) => (ServerDateTime.Now - PostDateTime).TotalMinutes > expiredMinutes;
}

public partial class ChatSender : IGuild
{
    public ChatSenderType SenderType => (ChatSenderType)sender_type;
    /// <summary>
    /// sender_id holds a guild number only for guild senders: "123" gives 123 there, but 0 for a
    /// player or for text that is no number.
    /// </summary>
    public long GuildId => SenderType == ChatSenderType.guild && long.TryParse(sender_id, out var id) ? id : 0;
    public int IconId => guild_icon_id;
    public int IconBackGroundId => guild_icon_background_id;
}

public partial class ChatNewMessageInfo
{
    public ChatType ChatType => (ChatType)chat_type;
}
