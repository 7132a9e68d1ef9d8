namespace Pellox.Town.Home;

/// <summary>Lists the warnings that the server has addressed to the player, and marks them as seen.</summary>
public sealed class TownAlertDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Node emptyObject = null!;

    protected override void OnLayerAppearOnce()
    {
        var home = EntityRepository.GetOrNull<HomeEntity>();
        var warnings = home?.PlayerAlertMessages ?? [];
        dialog.OnClosed.Subscribe(_ => CloseView()).AddTo(this);
        dialog.Open();
        emptyObject.SetActive(warnings is []);
        gridScroll.Fill<AlertMessageCell>(cell => cell.OnUpdate(warnings[cell.Index]));
        gridScroll.Setup(warnings.Length);
        home?.OpenAlertDialogTimestamp();
    }
}
