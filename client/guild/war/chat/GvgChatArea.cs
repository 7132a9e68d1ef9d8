/*
 * Redraws the chat button from War.ChatMessageList on each UpdateChatMessage. A click publishes
 * GvgChatOpenMessage, which GvgChatDetailArea answers by opening its sheet.
 */
using Pellox.Common.Chat;
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

/// <summary>The guild's latest line, which opens the chat. A guest on another group's map has none.</summary>
public sealed class GvgChatArea : Component
{
    public CommonPushButton button = null!;
    public Text chatText = null!;
    public ChatStamp chatStamp = null!;
    public Tween chatStampTweener = null!;

    protected override void OnCreated()
    {
        button.OnClickUp.AddListener(() => TownBroker.Current.Publish(new GvgChatOpenMessage(true)));
        this.OnVessa<UpdateChatMessage>(message => UpdateChat(message.IsSkipAnimation));
    }

    void UpdateChat(bool isSkipAnimation)
    {
        // The highest serial number marks the newest line, whatever the order of the list. When
        // there is none, latest is null and the text falls back to war.chat.none.
        var latest = War.ChatMessageList.MaxBy(message => message.SerialNumber) is { } message ? new ChatCellModel(message) : null;
        button.Node.SetActive(War.IsOwnTour);
        chatText.Value = latest?.Message ?? LocalizationText.Get("war.chat.none");
        chatStamp.Node.SetActive(latest?.Stamp is not null);
        if (latest?.Stamp is not { } stamp)
            return;
        chatStamp.Setup(stamp.ResourceId);
        if (!isSkipAnimation)
            chatStampTweener.PlayAnimation();
    }
}
