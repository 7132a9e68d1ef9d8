using System.Runtime.CompilerServices;

namespace Pellox.Common;

public static class PerformerNames
{
    static readonly ConditionalWeakTable<Text, Room> Measured = [];

    /// <summary>"Bram" for "Captain Bram". Other words stay as they are.</summary>
    public static string WithoutTitle(string name)
    {
        var titles = LocalizationText.Get("names.titles").AsSpan();
        foreach (var title in titles.Split('|'))
        {
            if (name.AsSpan().IndexOf(titles[title], StringComparison.Ordinal) is >= 0 and var start)
                return name.Remove(start, titles[title].Length).Trim();
        }
        return name;
    }

    /// <summary>For a list's cells: where the longest name has no room, everybody goes without their title.</summary>
    public static void SetPerformerName(this Text text, string? name)
    {
        text.SetOrHide(name);
        if (name is not null && WithoutTitle(name) is var shortName && shortName != name)
            text.Set(HasRoomForAll(text) ? name : shortName);
    }

    /// <summary>Over a page of their own, or beside words of any length, they go without their title only if it has no room.</summary>
    public static void SetPerformerHeading(this Text text, string? name)
    {
        text.SetOrHide(name);
        if (name is not null && text.IsCutShort)
            text.Set(WithoutTitle(name));
    }

    // Cells are recycled, so scrolling measures nothing.
    static bool HasRoomForAll(Text text)
    {
        var (language, width) = (Locale.Current.Language, text.Node.Parent!.Rect.Size.X);
        if (Measured.TryGetValue(text, out var room) && (room.Language, room.Width) == (language, width))
            return room.IsEnough;
        text.Set(MasterDataManager.Current.Character.Select(row => row.Name).MaxBy(other => other.Length));
        Measured.AddOrUpdate(text, room = new(language, width, !text.IsCutShort));
        return room.IsEnough;
    }

    /// <param name="Width">Of what holds the caption, which itself may be as wide as its words.</param>
    sealed record Room(LanguageType Language, float Width, bool IsEnough);
}
