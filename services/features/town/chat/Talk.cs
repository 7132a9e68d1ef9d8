namespace Korvane.Services;

/// <summary>The conversations that the townsfolk know, and their answers to the player.</summary>
static class Talk
{
    static readonly ILookup<ChatType, List<TalkLine>> Conversations = ReadConversations();
    static readonly List<Sheet.Line> Answers = Sheets.Read("Answers");

    public static IReadOnlyList<List<TalkLine>> In(ChatType channel) => [.. Conversations[channel]];

    /// <summary>A post with a cue is answered as long as there is something new to say to it, any other now and then.</summary>
    /// <param name="isStale">Whether somebody has just said so.</param>
    public static (Words Text, int StampId)? AnswerTo(string text, bool isStamp, Func<(Words Text, int StampId), bool> isStale, Random dice)
    {
        var cued = Answers.GroupBy(line => line["Cue"]).FirstOrDefault(group => group.Key.Split('|').Any(cue => Mentions(text, cue)));
        if (cued is null && dice.Next(3) == 0)
            return null;
        (Words, int)[] answers =
        [
            .. (cued ?? Answers.Where(line => line["Cue"] == (isStamp ? "stamp" : "")))
                .Select(line => (line.Words("Text"), line.Whole("Stamp"))).Where(answer => !isStale(answer)),
        ];
        return answers is [] ? null : dice.Pick(answers);
    }

    // English cues count as whole words only: "hi" is not in "this".
    static bool Mentions(string text, string cue) => cue is not "" && (char.IsAsciiLetter(cue[0])
        ? $" {string.Concat(text.Select(letter => char.IsAsciiLetter(letter) ? letter : ' '))} "
            .Contains($" {cue} ", StringComparison.OrdinalIgnoreCase)
        : text.Contains(cue, StringComparison.Ordinal));

    static ILookup<ChatType, List<TalkLine>> ReadConversations()
    {
        List<(ChatType Channel, List<TalkLine> Lines)> conversations = [];
        foreach (var line in Sheets.Read("Talk"))
        {
            if (line["Channel"] is not "")
                conversations.Add((Enum.Parse<ChatType>(line["Channel"]), []));
            var kind = line["Kind"].Split(' ');
            conversations[^1].Lines.Add(new(
                line.Whole("Who"),
                kind[0] is "" ? TalkKind.Words : Enum.Parse<TalkKind>(kind[0], ignoreCase: true),
                kind is [_, var number] ? int.Parse(number) : 0,
                line.Words("Text")));
        }
        return conversations.ToLookup(one => one.Channel, one => one.Lines);
    }
}

enum TalkKind { Words, Stamp, Room, Guild, News }

/// <param name="Number">The stamp, the Presence that a room asks for, or the guild.</param>
sealed record TalkLine(int Who, TalkKind Kind, int Number, Words Text);
