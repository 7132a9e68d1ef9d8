/*
 * Carries chat changes through Broker; ChatEntity publishes both messages, and ChatTypeExtensions
 * requests a refresh when a read mark changes.
 */
namespace Pellox.Common.Chat;

public readonly record struct UpdateTabBadge(ChatTabType TargetTabType, bool IsEnabled);
public readonly record struct RefreshChatWindow(ChatTabType TargetTabType, bool IsApiRequest);
