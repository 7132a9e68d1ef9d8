namespace Korvane.Town.Gacha.Top;

/// <summary>A menu travels without words. Those of its poster stand among the texts, under its id.</summary>
static class GachaMenuTexts
{
    public static string Title(GachaMenuMenuGroup group) => LocalizationText.Get($"gacha.name.{group.id}");

    public static string Kind(GachaMenuMenuGroup group) => LocalizationText.Get($"gacha.kind.{group.id}");

    public static string Summary(GachaMenuMenuGroup group) => LocalizationText.Find($"gacha.summary.{group.id}") ?? "";

    /// <summary>A remark for the pages that have room for one.</summary>
    public static string Aside(GachaMenuMenuGroup group) => LocalizationText.Find($"gacha.aside.{group.id}") ?? "";
}
