namespace Pellox.Common.Chat;

/// <summary>One message: who said it, when, and the words or the stamp. Each kind of message has only the parts that it needs.</summary>
public sealed class MessageContent : Component
{
    const string Invitation = "invitation";

    public Node messageBase = null!;
    public Text message = null!;
    public Text postDateTime = null!;
    public MessageSender? sender;
    public ChatStamp? stamp;
    public Text? inviteTitle;
    public InviteButton? inviteButton;

    /// <summary>Where the words wrap, alone and beside a button.</summary>
    public float textWidth = 500;

    public float inviteTextWidth = 380;

    /// <summary>The height of all but the words.</summary>
    public float frameHeight;

    public float inviteTitleHeight = 28;
    public float stampHeight;

    /// <summary>Works on a prototype, so that a list knows its length without making a cell.</summary>
    public float HeightOf(ChatMessage model) =>
        ShowsStamp(model) ? stampHeight : frameHeight + SizeOfWords(model).Y + (ShowsInvitation(model) ? inviteTitleHeight : 0);

    public void Setup(ChatMessage model)
    {
        postDateTime.Value = TimeUtility.ToStringForHourMinute(model.PostDateTime.DateTime);
        sender?.Setup(model);

        messageBase.SetActive(!ShowsStamp(model));
        message.Value = model.Message;
        message.Rect.Width = ShowsInvitation(model) ? inviteTextWidth : MathF.Ceiling(SizeOfWords(model).X) + 1;

        stamp?.Node.SetActive(model.HasStamp);
        if (model.HasStamp)
            stamp?.Setup(model.StampId, MasterDataManager.Current.ChatStamp.FirstOrDefault(model.StampId)?.Name);

        Node.SetState(Invitation, ShowsInvitation(model));
        inviteButton?.Node.SetActive(ShowsInvitation(model));
        inviteTitle?.Node.SetActive(ShowsInvitation(model));
        if (!ShowsInvitation(model))
            return;
        inviteButton?.Setup(model);
        inviteTitle?.Value = model.HasRaidInviteInfo ? TitleOfRoom(model) : LocalizationText.Get("chat.invite.guild");
    }

    static string TitleOfRoom(ChatMessage model)
    {
        var boss = MasterDataManager.Current.RaidBoss.FirstOrDefault(model.ChatRaidInfo.raid_id);
        var name = boss?.Name ?? LocalizationText.Get("chat.invite.room");
        return model.MinTotalBattlePoint > 0 ? LocalizationText.Format("chat.invite.presence", name, model.MinTotalBattlePoint) : name;
    }

    bool ShowsStamp(ChatMessage model) => model.HasStamp && stamp is not null;

    bool ShowsInvitation(ChatMessage model) => model.IsInviteButtonActive && inviteButton is not null;

    Vector2 SizeOfWords(ChatMessage model) => message.Measure(model.Message, ShowsInvitation(model) ? inviteTextWidth : textWidth).Size;
}
