namespace Pellox.Common;

public static class PerformerNames
{
    /// <summary>Where the whole name has no room, "Bram" says more than "Captai…". Other words are shown as they are.</summary>
    public static void SetPerformerName(this Text text, string? name)
    {
        text.SetOrHide(name);
        if (name is null)
            return;
        var titles = LocalizationText.Get("names.titles").AsSpan();
        foreach (var title in titles.Split('|'))
        {
            if (name.AsSpan().IndexOf(titles[title], StringComparison.Ordinal) is >= 0 and var start && text.IsCutShort)
                text.Set(name.Remove(start, titles[title].Length).Trim());
        }
    }
}
