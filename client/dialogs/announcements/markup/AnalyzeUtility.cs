using System.Text;

namespace Korvane.Common.Information;

/// <summary>Turns the spans and bold marks of an announcement's text into rich text.</summary>
public static class AnalyzeUtility
{
    static readonly string[] EndTags = ["</span>", "</b>"];

    static readonly string[] IconClasses =
    [
        "equipable-unittype-sword", "equipable-unittype-axe", "equipable-unittype-spear", "equipable-unittype-bow",
        "equipable-unittype-gun", "equipable-unittype-staff", "equipable-unittype-unique", "itemtype-oshi", "itemtype-hime",
        "itemtype-export-hime", "unit-genesis-1-badge", "unit-genesis-2-badge", "unit-genesis-3-badge", "unit-genesis-4-badge",
        "unit-genesis-5-badge",
    ];

    /// <summary>A closing tag closes whatever was opened last. Other tags are left to the text's renderer.</summary>
    public static string ConvertRichText(string text)
    {
        var (rich, closings) = (new StringBuilder(), new Stack<string>());
        for (var at = 0; at < text.Length; at++)
        {
            var end = text[at] == '<' ? text.IndexOf('>', at) : -1;
            var tag = end < 0 ? "" : text[at..(end + 1)];
            if (EndTags.Contains(tag))
                rich.Append(closings.TryPop(out var closing) ? closing : "");
            else if (ClassesOf(tag) is { } classes)
                closings.Push(Open(classes, rich));
            else
            {
                rich.Append(text[at]);
                continue;
            }
            at = end;
        }
        return rich.ToString();
    }

    // Null for a tag that is neither a span nor bold.
    static string[]? ClassesOf(string tag)
    {
        var words = tag.Trim('<', '>').Split([' ', '"', '='], StringSplitOptions.RemoveEmptyEntries);
        var classes = words is [_, "class", .. var named] ? named : [];
        return words switch { ["b", ..] => ["txt-bold", .. classes], ["span", ..] => classes, _ => null };
    }

    // Answers the tags that close them again, the last one first.
    static string Open(string[] classes, StringBuilder rich)
    {
        var closing = "";
        foreach (var (open, close) in classes.Select(TagsOf))
        {
            rich.Append(open);
            closing = close + closing;
        }
        return closing;
    }

    // The colours are inks that can be read on paper.
    static (string Open, string Close) TagsOf(string className) => className switch
    {
        "txt-xs" => ("<size=16>", "</size>"),
        "txt-s" => ("<size=18>", "</size>"),
        "txt-l" => ("<size=22>", "</size>"),
        "txt-bold" => ("<b>", "</b>"),
        "txt-italic" => ("<i>", "</i>"),
        "txt-pink" => ("<color=#B8327A>", "</color>"),
        "txt-red" => ("<color=#B8323C>", "</color>"),
        "txt-yellow" => ("<color=#96600F>", "</color>"),
        "txt-green" => ("<color=#27734F>", "</color>"),
        _ when IconClasses.Contains(className) => ($"<sprite name=\"{className}\">", ""),
        _ => Unknown(className),
    };

    static (string, string) Unknown(string className)
    {
        Log.Warning($"不明なタグ:[{className}]");
        return ("", "");
    }
}
