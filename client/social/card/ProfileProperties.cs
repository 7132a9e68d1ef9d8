/*
 * Defines what the card hands to its selectors and dialogs, and what they hand back when they
 * close. The values go through the keyed store of Properties, except IsChanged, which is a plain
 * property.
 */
namespace Korvane.Town.Profile;

public class BaseChangeProfileProperties : Properties
{
    const string Key = "KeyChangeDifferenceProfile";

    /// <summary>The card's own object, to be changed in place.</summary>
    public ChangeDifferenceProfile? ChangeDifferenceProfile { get => Get<ChangeDifferenceProfile>(Key); set => Set(Key, value); }
}

public sealed class SelectProfileEmblemProperties : BaseChangeProfileProperties
{
    /// <summary>
    /// Kept as an int, 1 for true and 0 for false, so the getter has to compare with 1.
    /// </summary>
    public bool IsSelectMainTab { get => Get<int>("KeyIsSelectMainTab") == 1; set => Set("KeyIsSelectMainTab", value ? 1 : 0); }
}

public sealed class PopMyProfileProperties : Properties
{
    public bool IsChanged { get; set; }
}

public sealed class ChangeNameProperties : Properties
{
    public string ChangeName { get => Get("KeyChangeName", ""); set => Set("KeyChangeName", value); }
}

public sealed class PopChangeNameProperties : Properties
{
    const string Key = "KeyOnClickButtonType";

    public ViewButtonType ClickButtonType { get => Get<ViewButtonType>(Key); set => Set(Key, value); }
}
