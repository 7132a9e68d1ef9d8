/*
 * Draws one tab of the catalog as a scroll of rows, narrowed by a side menu. CatalogTab.Setup
 * takes the rows and selects the first menu button, whose event leads to ShowShelf. That filters
 * the rows, then sizes and refreshes the scroll, whose cells read their row from targetList by
 * index. Each CatalogRowCell fills pooled CatalogEquipmentIcons, and a click on an icon pushes the
 * mount dialog for its prop.
 */
using Korvane.Common.Equipment;

namespace Korvane.Town.Member.Catalog;

/// <summary>One tab of the Prop Book: a side menu whose buttons count from All, and rows as high as their props need.</summary>
public sealed class CatalogTab : Component
{
    public CommonPushButtonGroup sideMenu = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Node goEmpty = null!;
    public int columnCount = 2;
    public float lineHeight = 98;

    /// <summary>What a row needs besides its lines of props.</summary>
    public float margins = 48;

    CatalogRowModel[] models = [];
    CatalogRowModel[] targetList = [];
    int initializeEquipmentSetId;

    public bool IsInitialized { get; private set; }

    public void Setup(CatalogRowModel[] rows, int equipmentSetId)
    {
        (models, initializeEquipmentSetId, IsInitialized) = (rows, equipmentSetId, true);
        // Button 0 shows all rows and stays; another is hidden if no row belongs to its shelf.
        foreach (var (shelf, button) in sideMenu.Buttons.Index())
            button.Node.SetActive(shelf == 0 || models.Any(model => model.Shelf == shelf));
        gridScroll.Fill<CatalogRowCell>(cell => cell.Setup(targetList[cell.Index]));
        // Attached before the selection below, so that the first shelf is not missed.
        sideMenu.OnUpdateSelectButton.AddListener(button => ShowShelf(button.Index));
        sideMenu.SelectedIndex(0);
    }

    void ShowShelf(int shelf)
    {
        targetList = shelf == 0 ? models : Array.FindAll(models, model => model.Shelf == shelf);
        goEmpty.SetActive(targetList is []);
        // The heights follow targetList in order and count. With the default sizes, 5 props in 2
        // columns take 3 lines: 48 + 98 * 3 = 342.
        gridScroll.Settings.AsVariableScrollSize()!.Setup(targetList.Select(model =>
            new Vector2(0, margins + lineHeight * MathF.Ceiling((float)model.Equipments.Length / columnCount))));
        gridScroll.Refresh();
        gridScroll.ScrollToTop();
        // Index 0 needs no scrolling, as the list is at its top already, and -1 means the set is
        // not on this shelf. The id is kept, so each change of shelf looks for it again.
        if (initializeEquipmentSetId > 0
            && Array.FindIndex(targetList, model => model.EquipmentSetId == initializeEquipmentSetId) is > 0 and var index)
            gridScroll.ScrollToViewIndex(index, isFitToTop: true);
    }
}

public sealed class CatalogRowCell : InfiniteGridCell
{
    public Text titleText = null!;
    public AvatarThumbnail? avatarThumbnail;
    [Below, Prototype] public CatalogEquipmentIcon prototypeIcon = null!;

    ComponentPool IconPool => field ??= new(prototypeIcon);

    public void Setup(CatalogRowModel model)
    {
        titleText.Value = model.Title;
        if (model.Owner is { } owner)
            avatarThumbnail?.Setup(new AvatarThumbnailModel(owner));
        // A cell can be filled again for another row, so the icons it holds go back first.
        IconPool.ReturnAll();
        foreach (var piece in model.Equipments)
            IconPool.Get<CatalogEquipmentIcon>().Setup(piece);
    }
}

/// <summary>A prop in the Prop Book. A click shows it in full.</summary>
public sealed class CatalogEquipmentIcon : Component
{
    public CommonEquipmentThumbnail commonEquipmentThumbnail = null!;
    public CommonPushButton button = null!;
    public Text nameText = null!;
    public Text descriptionText = null!;
    public Text levelText = null!;

    CatalogEquipmentDataModel model = null!;

    public void Setup(CatalogEquipmentDataModel piece)
    {
        var row = (model = piece).Equipment;
        commonEquipmentThumbnail.Set(row.ThumbnailId, piece.EquipmentGradeType, row.EquipmentType, row.EquipableUnitType,
            isPersonalEquipment: row.HasExclusiveEffect(), levelId: piece.Level?.Id ?? 0);
        (nameText.Value, descriptionText.Value) = (row.Name, row.Text);
        levelText.Set(piece.EquipmentLevel);
    }

    /// <summary>
    /// The listener is attached once and reads the model field at the click, so it opens the prop
    /// set last.
    /// </summary>
    protected override void OnCreated() => button.OnClickUp.AddListener(() =>
    {
        if (model.Level is null)
        {
            Log.Error($"equipment.xlsx#装備レベル設定 に含まれないEquipmentId {model.Equipment.Id} が選択されました。");
            return;
        }
        ViewDirector.Current.Push("CommonEquipmentMountDialog", new CommonEquipmentMountDialogProperties
        {
            Parameter = EquipmentPanel.Parameter.CreateForMountDialog(model.Equipment.Id, model.Level.Id, starCount: 1),
        });
    });
}
