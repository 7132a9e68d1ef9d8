/*
 * Lists the tour messages of the master data, each with a notice switch. The layer wraps each row
 * in a TourMessageSettingModel that starts switched on, cells show a model by index, and a click
 * writes the button's state back to it. The switches thus outlast a cell being set up for another
 * row, but a newly opened layer starts with all of them on.
 */
namespace Korvane.Town.Guild;

public sealed record TourMessageSettingModel(GuildTourMessageData TourMessage)
{
    public bool IsEnableNotice { get; set; } = true;
}

/// <summary>A switch for each notice of the Square Festival. No route stores them, so only the gallery opens it.</summary>
public sealed class TownGuildTourMessageSettingDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;

    protected override void OnLayerAppearOnce()
    {
        var models = Array.ConvertAll(MasterDataManager.Current.GuildTourMessage, row => new TourMessageSettingModel(row));
        this.OpenUntilClosed(dialog, Properties);
        scroll.Fill<TourMessageSettingCell>(cell => cell.Setup(models[cell.Index]));
        scroll.Setup(models.Length);
    }
}

public sealed class TourMessageSettingCell : InfiniteGridCell
{
    public Text title = null!;
    public Text message = null!;
    public CommonPushButton button = null!;

    TourMessageSettingModel? model;

    public void Setup(TourMessageSettingModel model)
    {
        this.model = model;
        (title.Value, message.Value) = (model.TourMessage.Name, model.TourMessage.Message);
        // The event is suppressed because this shows a state rather than changes one.
        button.SetStateOn(model.IsEnableNotice, isIgnoreEvent: true);
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() => model?.IsEnableNotice = button.IsOn);
}
