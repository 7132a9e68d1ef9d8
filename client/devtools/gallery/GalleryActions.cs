/*
 * Offers methods that gallery layouts can name in their button events, to set off toasts,
 * tooltips, sounds, dialogs and views with sample contents. The titled toast and the tip find
 * their heading under the same key with `.title` added. Both dialogs pass through `Push`, which
 * adds the title and icon they share. `Ask` picks the buttons by number: 1 gives the primary
 * alone, 2 adds the back button and a check action, and 3 adds the secondary button but no check
 * action.
 */
namespace Pellox.Development;

/// <summary>What the buttons of a gallery page can set off, as in <c>onClickUp=Toast(gallery.toast)</c>.</summary>
public sealed class GalleryActions : Component
{
    public void Toast(string key) => this.ShowLocalizedToast(key);

    /// <summary>
    /// Calls the toast component directly, so nothing is shown where there is none.
    /// </summary>
    public void TitledToast(string key) =>
        ComponentLocator.GetOrNull<CommonToast>()?.RequestDisplay(new(Words(key), Words($"{key}.title")));

    /// <summary>
    /// With 3, the items get the ids 1, 2 and 3; 0 publishes an empty list, and a negative number
    /// throws.
    /// </summary>
    public void ItemToast(int kinds) => Broker.Default.Publish(new ShowItemToastMessage(
        [.. Enumerable.Range(1, kinds).Select(id => new CommonItemListContent(ItemType.consumable_item, id, id))]));

    /// <summary>Beside the button that was clicked.</summary>
    public void Tip(string key) => Broker.Default.Publish(
        new ActiveDirectTextSettingTooltipMessage(Input.Primary.Pressed ?? Node, Words($"{key}.title"), Words(key)));

    public void Play(SeType sound) => UISounds.Play(sound);

    public void SayEarphones() => SoundManager.Current.PlayVoiceEarphones(characterId: 0);

    public void SayMaintenance() => SoundManager.Current.PlayVoiceMaintenance();

    /// <summary>The generic dialog, with one to three answers.</summary>
    public void Ask(int answers) => Push(new()
    {
        Message = Words("gallery.full"),
        BackButton = answers > 1 ? Words("dialog_button_close") : null,
        SecondaryButton = answers > 2 ? Words("dialog_button_trade") : null,
        PrimaryButton = Words("dialog_button_sell"),
        CheckButtonAction = answers == 2 ? _ => { }
        : null,
    });

    public void AskAtLength() => Push(new()
    {
        Message = string.Join("\n\n", Enumerable.Repeat(Words("gallery.story"), 5)),
        BackButton = Words("dialog_button_cancel"),
        PrimaryButton = Words("dialog_button_ok"),
    });

    public void OpenView(string name) => ViewDirector.Current.Push(name);

    static string Words(string key) => LocalizationText.Get(key);

    /// <summary>
    /// Overwrites any title and icon that the caller has set.
    /// </summary>
    static void Push(CommonDialogProperties dialog)
    {
        (dialog.Title, dialog.Icon) = (Words("gallery.full.title"), "chest");
        ViewDirector.Current.Push("CommonDialog", dialog);
    }
}
