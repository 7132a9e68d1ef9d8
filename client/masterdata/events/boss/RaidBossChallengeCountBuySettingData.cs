namespace MasterData;

/// <summary>One price step for buying extra raid boss challenges.</summary>
public sealed class RaidBossChallengeCountBuySettingData(ColumnReader row) : ChallengeCountBuySettingRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*raid_boss.xlsx#挑戦回数購入に必要なコイン設定";

    string IMasterData.TableName => TableName;
}
