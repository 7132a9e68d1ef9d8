namespace Pellox.Common.Chat;

/// <summary>The newest line of the notice board, above the talk until it has been read.</summary>
public sealed class UnreadHeadMessage : Component
{
    public FoldOut banner = null!;
    public Text postDateTime = null!;
    public Text messageText = null!;
    public CommonPushButton closeButton = null!;

    public void ShowMessage(ChatMessage model)
    {
        postDateTime.Set(TimeUtility.ToStringForHourMinute(model.PostDateTime.DateTime));
        messageText.Value = model.Message;
        banner.Open(true);
    }

    public void Hide() => banner.Open(false);
}
