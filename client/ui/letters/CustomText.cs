using System.Text.RegularExpressions;

namespace Pellox.Common;

/// <summary>Adds gradient tags to the text beside it, whose own colour multiplies them. See <see cref="GradientTag"/>.</summary>
public sealed partial class CustomText : MeshEffect
{
    public Text text = null!;
    public TagParameters? tagParameters;

    readonly List<GradientTag> tags = [];

    /// <summary>The text with its tags. At first it is what the layout gave the text.</summary>
    public string TextValue
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    } = "";

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex AnyTag { get; }

    [GeneratedRegex("<:[^>]*>")]
    private static partial Regex CustomTag { get; }

    public void Refresh()
    {
        text.Value = CustomTag.Replace(TextValue, "");
        FindTags(string.Concat(TextValue.Where(letter => !char.IsWhiteSpace(letter))));
        MarkDirty();
    }

    public override void Modify(List<Vertex> vertices)
    {
        foreach (var tag in tags)
            tag.ModifyVertices(vertices, text.Color);
    }

    protected override void OnCreated()
    {
        if (TextValue is "" && CustomTag.IsMatch(text.Value))
            TextValue = text.Value;
    }

    // Places count what is drawn: letters and sprites, but neither blanks nor tags. Outer tags come first, so that inner ones win.
    void FindTags(string source)
    {
        var open = new Stack<(string Tag, int Start)>();
        var (drawn, read) = (0, 0);
        tags.Clear();
        foreach (Match match in AnyTag.Matches(source))
        {
            drawn += source[read..match.Index].EnumerateRunes().Count();
            read = match.Index + match.Length;
            if (match.Value.StartsWith("<sprite", StringComparison.Ordinal))
                drawn++;
            else if (match.Value.Contains(GradientTag.TagPattern, StringComparison.Ordinal))
                open.Push((match.Value, drawn));
            else if (match.Value.Contains(GradientTag.EndTagPattern, StringComparison.Ordinal) && open.TryPop(out var opening))
                tags.Insert(0, new(GradientTag.Read(opening.Tag, tagParameters), opening.Start, drawn));
        }
    }
}
