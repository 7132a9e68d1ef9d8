/*
 * Shows the held talent items and lets the player pick at most one that differs from the base
 * unit's talent. Cells report clicks through the broker, OnClick accepts or refuses them, and
 * Select alone changes the choice and the marks on the models. The choice leaves the view only if
 * the player confirms.
 */
namespace Korvane.Town.Breed;

/// <summary>Chooses one talent item, or none.</summary>
public sealed class TownBreedTalentTypeItemSelectLayer : ViewLayer<BreedTalentTypeItemSelectProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll list = null!;
    public Node emptyMessage = null!;
    public string selectOnlyOneToastLocalization = "";
    public string sameBaseUnitTalentTypeToastLocalization = "";

    BreedTalentTypeItemModel[] models = [];
    /// <summary>
    /// Null until confirmed, which tells the caller to keep its choice; a confirmed 0 clears it.
    /// </summary>
    PopBreedTalentTypeItemSelectProperties? answer;
    int selectItemId;

    protected override void OnLayerAppearOnce()
    {
        models = BreedTalentTypeItemModel.Held();
        emptyMessage.SetActive(models is []);
        list.Fill<BreedTalentTypeItemCell>(cell => cell.Setup(models[cell.Index]));
        list.Setup(models.Length);
        // One that is no longer held has no cell, and could never be put back.
        Select(models.Any(model => model.ItemId == Properties.SelectItemId) ? Properties.SelectItemId : 0);

        TownBroker.Current.Subscribe<ClickBreedTalentTypeItemCellMessage>(message => OnClick(message.Model)).AddTo(this);
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            answer = new() { SelectItemId = selectItemId };
            dialog.Close();
        });
        dialog.OnClosed.AddListener(() => CloseView(answer));
        dialog.Open();
    }

    void OnClick(BreedTalentTypeItemModel model)
    {
        // A chosen item has to be put back before another can be taken. With item 3 chosen, a
        // click on 4 only shows a toast, while a click on 3 sets the choice to 0, after which 4
        // can be picked.
        if (selectItemId != 0 && !model.IsSelect)
            this.ShowLocalizedToast(selectOnlyOneToastLocalization);
        else if (model.BonusTalentType == Properties.BaseUnitTalentType)
            this.ShowLocalizedToast(sameBaseUnitTalentTypeToastLocalization);
        else
            Select(model.IsSelect ? 0 : model.ItemId);
    }

    void Select(int itemId)
    {
        selectItemId = itemId;
        foreach (var model in models)
        {
            model.IsSelect = model.ItemId == itemId;
            // Grey marks the cells whose click OnClick would refuse: the others while one is
            // chosen, and those that favour the talent the base unit already has.
            model.IsGrayOut = (itemId != 0 && !model.IsSelect) || model.BonusTalentType == Properties.BaseUnitTalentType;
        }
        list.Refresh();
    }
}
