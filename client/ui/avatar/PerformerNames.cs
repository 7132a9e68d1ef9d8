namespace Pellox.Common;

public static class PerformerNames
{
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

    /// <summary>Where the longest name has no room, everybody goes without their title, so that a list has one kind of names.</summary>
    public static void SetPerformerName(this Text text, string? name)
    {
        text.SetOrHide(name);
        if (name is null || WithoutTitle(name) is var shortName && shortName == name)
            return;
        text.Set(MasterDataManager.Current.Character.Select(row => row.Name).MaxBy(other => other.Length));
        text.Set(text.IsCutShort ? shortName : name);
    }
}
