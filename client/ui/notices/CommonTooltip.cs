/*
 * Opens a balloon beside a widget and closes it again. The three messages all lead to Show, which
 * fills the texts, places the balloon through PointAt and registers with the back key. Hide undoes
 * this, and whichever way the tip closes, it goes through there. The target doubles as the open
 * flag: it is set while the tip is shown and null otherwise.
 */
namespace Pellox.Common;

/// <summary>The one tip of the app. A message opens it beside a widget; a click, the back key or the widget's going closes it.</summary>
public sealed class CommonTooltip : Component
{
    public CommonPushButton backgroundButton = null!;
    public Node balloon = null!;

    /// <summary>Rests on the middle of the balloon's left edge.</summary>
    public List<Node> tail = [];

    public Text titleText = null!;
    public Text descriptionText = null!;
    public Text costText = null!;
    public CommonPushButton detailButton = null!;

    /// <summary>From the widget, and from the edges of the screen.</summary>
    public float distance = 16;

    Node? target;
    (ItemType Type, int Id) item;

    public bool IsOpen => target is not null;

    public void Hide()
    {
        // Asked before the target is cleared, so that the back key's entry is removed only if one
        // was added.
        if (IsOpen)
            Broker.Default.Publish(new BackButtonScreenOverlayMessage(this, IsAdd: false));
        (target, Node.IsConcealed) = (null, true);
    }

    protected override void OnCreated()
    {
        // Nothing is open yet, so this only conceals the tip.
        Hide();
        backgroundButton.OnClickUp.AddListener(Hide);
        detailButton.OnClickUp.AddListener(OpenDetail);
        Broker.Default.Subscribe<ActiveCommonTooltipMessage>(Show).AddTo(this);
        Broker.Default.Subscribe<ActiveBattleSkillTooltipMessage>(Show).AddTo(this);
        Broker.Default.Subscribe<ActiveDirectTextSettingTooltipMessage>(Show).AddTo(this);
    }

    protected override void OnUpdate()
    {
        // A null target matches neither pattern, so a closed tip does nothing here.
        if (target is { IsDestroyed: true } or { ActiveInHierarchy: false })
            Hide();
    }

    protected override void OnDisabled() => Hide();

    void Show(ActiveCommonTooltipMessage message)
    {
        // Closes an open tip first, so that its back key entry goes before the new one is added.
        Hide();
        var words = TooltipWords.Of(message);
        (target, item, Node.IsConcealed) = (message.Parent, (message.ItemType, message.Id), false);
        (titleText.Value, descriptionText.Value) = (words.Title, words.Description);
        titleText.Node.SetActive(words.Title is not "");
        costText.Node.SetActive(words.Cost is not null);
        costText.Set(words.Cost);
        detailButton.Node.SetActive(message.IsDetail);
        PointAt(target.Rect.CanvasBounds);
        Broker.Default.Publish(new BackButtonScreenOverlayMessage(this, IsAdd: true, Node.GetAbove<Canvas>(), backgroundButton.Click));
    }

    // At the right of the widget if there is room, else at its left.
    void PointAt(Bounds widget)
    {
        // Back to its resting place, since the offset at the end is measured from there.
        balloon.Rect.Offset = default;
        var half = balloon.Rect.Size / 2;
        // The farthest the balloon's center may lie from the middle of the screen. On 1920 by
        // 1080, a balloon of 400 by 200 with a distance of 16 gets 744 by 424. A widget whose
        // right edge is at 500 wants the center at 716, which fits; one at 600 wants 816, so the
        // balloon goes to the left.
        var reach = Vector2.Max(default, Display.Size / 2 - half - new Vector2(distance));
        var isRight = widget.Max.X + distance + half.X <= reach.X;
        var wanted = new Vector2(isRight ? widget.Max.X + distance + half.X : widget.Min.X - distance - half.X, widget.Center.Y);
        var center = Vector2.Clamp(wanted, -reach, reach);
        balloon.Rect.Offset = center - balloon.Rect.CanvasBounds.Center;

        // The tail makes up for what the clamp took from the height, but stays clear of the
        // corners: with a half height of 100 it slides by 68 at most. On the left side it moves a
        // full width over, to the balloon's right edge.
        var slide = Math.Max(0, half.Y - 2 * distance);
        foreach (var part in tail)
            part.Rect.Offset = new Vector2(isRight ? 0 : 2 * half.X, Math.Clamp(wanted.Y - center.Y, -slide, slide));
    }

    /// <summary>
    /// An equipment fragment without a row falls through to the last arm, like the types that have
    /// no detail view.
    /// </summary>
    void OpenDetail()
    {
        var tables = MasterDataManager.Current;
        var (view, key, value) = item.Type switch
        {
            ItemType.sub_unit_fragment =>
                ("TownMemberSubUnitDetail", "KeySubUnitAvatarId", tables.SubUnit.FirstOrDefaultWithErrorLog(item.Id)?.FirstAvatar?.Id),
            ItemType.equipment_fragment when tables.EquipmentFragment.FirstOrDefault(item.Id) is { DestinationEquipmentId: var whole } =>
                ("CommonEquipmentMountDialog", "KeyEquipmentLevelId", tables.EquipmentLevel.FirstWith(row => row.EquipmentId, whole)?.Id),
            ItemType.consumable_item => ("CommonPackItemDetailDialog", "KeyItemId", item.Id),
            _ => ("", "", null),
        };
        if (value is not null)
            ViewDirector.Current.Push(view, new Properties { [key] = value });
        // Closes after opening a view, or when the type has none. If a view is known but its key
        // was not found, the tip stays open.
        if (value is not null || view is "")
            Hide();
    }
}
