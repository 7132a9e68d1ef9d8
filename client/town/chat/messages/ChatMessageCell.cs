/*
 * Fills one cell of the chat scroll: it picks the content for the sender's type, hides the other
 * three, and moves the content down when a date stands above it.
 */
namespace Pellox.Common.Chat;

/// <summary>One message in the look of its kind, below the date if it is the first of its day.</summary>
public sealed class ChatMessageCell : VariableScrollSizeCell
{
    public Node dateTimeHeader = null!;
    public Text dateTimeLabel = null!;
    public MessageContent myselfMessage = null!;
    public MessageContent othersMessage = null!;
    public MessageContent informationMessage = null!;
    public MessageContent fixedMessage = null!;

    public float DateHeight => dateTimeHeader.Rect.Height ?? 0;

    /// <summary>
    /// ChatListBase measures heights through this same choice, so a change here alters both the
    /// look and the measured height. Types not named take the look of another player's message.
    /// </summary>
    public MessageContent ContentFor(ChatMessage model) => model.SenderType switch
    {
        SenderType.Myself => myselfMessage,
        SenderType.Information => informationMessage,
        SenderType.Fixed => fixedMessage,
        _ => othersMessage,
    };

    public void OnUpdate(ChatMessage model)
    {
        dateTimeHeader.SetActive(model.IsChangeDate);
        if (model.IsChangeDate)
        {
            var day = model.PostDateTime.DateTime;
            dateTimeLabel.Format(TimeUtility.ToStringDate(day), TimeUtility.ToStringForDayOfWeek(day));
        }
        var shown = ContentFor(model);
        foreach (var content in (ReadOnlySpan<MessageContent>)[myselfMessage, othersMessage, informationMessage, fixedMessage])
            content.Node.SetActive(content == shown);
        // HeightOf in ChatListBase adds the same DateHeight: with 40 for the date and 100 for the
        // content, the cell is 140 high and the content starts at 40.
        shown.Node.Rect.Top = model.IsChangeDate ? DateHeight : 0;
        shown.Setup(model);
    }
}
