/*
 * Fills a page with a filter of characters, a grid of toggles of which one is chosen, and some
 * widgets that need a player's data. A clicked GalleryToggleCell turns itself on and publishes;
 * GalleryPicking keeps the index from the UpdateSelectToggleCell message, and cells take their
 * state from it when they are filled. Filter cells talk through the town broker: a click asks for
 * a state, and the update message sets it.
 */
namespace Pellox.Development;

/// <summary>Fills the page of widgets to pick from, and keeps what is picked as a screen would.</summary>
public sealed class GalleryPicking : Component
{
    public CommonFilterCategoryScroll faces = null!;
    public Text chosenText = null!;
    public InfiniteGridScroll choices = null!;
    public CommonItemSelectButton itemButton = null!;
    public ExchangeItemThumbnailCell medal = null!;
    public CommonAutoRemakeConfigButton remake = null!;
    public CommonProduceExpCampaignTag campaign = null!;
    public NameShort name = null!;
    public CommonScrollContentWithHeader headed = null!;

    int choice;

    protected override void OnCreated()
    {
        choices.Fill<GalleryToggleCell>(cell => cell.IsOn = cell.Index == choice);
        Broker.Default.Subscribe<UpdateSelectToggleCell>(message => choice = message.SelectCell.Index).AddTo(this);
    }

    protected override void OnStart()
    {
        var tables = MasterDataManager.Current;
        var people = tables.Character.ToArray();
        faces.Initialize(ShowCount);
        // The ids and the cells rely on the one order of the people array: cell.Index picks the
        // person whose id was handed over at the same place.
        faces.Setup([.. people.Select(person => person.Id)], cell => cell.Node.Get<GalleryFilterCell>()!.Setup(people[cell.Index], faces));
        ShowCount();
        campaign.expText.Set(1.5f);
        name.Setup(people[0].Name, activeStar: true);
        headed.Set(LocalizationText.Get("gallery.scrolls"), isFitScrollHeight: true);

        // These ask what the player has.
        var isSignedIn = EntityRepository.GetOrNull<ProduceEntity>() is not null;
        // Without a ProduceEntity these three are hidden, and the return below leaves them without
        // setup.
        foreach (var widget in new Component[] { itemButton, medal, remake })
            widget.Node.SetActive(isSignedIn);
        if (!isSignedIn)
            return;
        itemButton.Setup(tables.ConsumableItem.First(), 12);
        medal.Setup(tables.Medal.First());
        remake.Setup();
    }

    void ShowCount() => chosenText.Set(faces.GetSelectFilter().Count());
}

public sealed class GalleryFilterCell : Component
{
    public CharacterThumbnail face = null!;

    int id;

    public void Setup(CharacterData person, CommonFilterCategoryScroll panel)
    {
        // Keeps the id while showing it. The listeners made in OnCreated read the field when they
        // run, so they follow the cell when it is set up for another person.
        face.Setup(id = person.Id, person.Name);
        Node.SetState(States.On, panel.IsSelectedIndex(id));
    }

    protected override void OnCreated()
    {
        var broker = TownBroker.Current;
        // Asks for the opposite of the present state but leaves the node alone; the subscription
        // below changes it once the selected ids are known.
        face.Button.OnClickUp.AddListener(() => broker.Publish(new CommonFilterSelectedButtonMessage(!Node.HasState(States.On), id)));
        broker.Subscribe<CommonFilterUpdateStateButtonMessage>(all => Node.SetState(States.On, all.Indexes.Contains(id))).AddTo(this);
    }
}

public sealed class GalleryToggleCell : ToggleCell
{
    public CommonPushButton button = null!;

    public override bool IsOn { get => button.IsOn; set => button.IsOn = value; }

    public override int Index
    {
        get => base.Index;
        set => button.LabelText = $"{(base.Index = value) + 1}";
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() =>
    {
        // Turned on, not toggled, so a click on the chosen cell leaves it chosen.
        IsOn = true;
        PublishMessage();
    });
}
