namespace MasterData;

/// <summary>One price step for buying extra challenges of an event raid (single mode only).</summary>
public sealed class RaidEventChallengeCountBuySettingData(ColumnReader row) : ChallengeCountBuySettingRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*event_raid.xlsx#挑戦回数購入に必要なコイン設定（ソロモード限定）";

    string IMasterData.TableName => TableName;
}
